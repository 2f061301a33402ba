namespace com.stonecrow.vyr.messages.clan;

public partial class ClanCallerLevelRequest : Message
{
    public override int Type => 2025;

    public int Level { get; set; }
}
