namespace com.stonecrow.vyr.messages.clan;

public partial class ClanBattleListRequest : Message
{
    public override int Type => 2046;

    public int Page { get; set; }
}
