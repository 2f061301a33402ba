namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallerRankRequest : Message
{
    public override int Type => 2056;

    public int Rank { get; set; }
}
