namespace com.stonecrow.vyr.entities.clan;

public partial class ClanRights : StoneCrowSerializable
{
    public bool ExcludeAvailable { get; set; }
    public bool JoinAvailable { get; set; }
}
