namespace com.stonecrow.vyr.entities.clan;

/// <summary>What the leader lets the deputy do.</summary>
public partial class ClanRights : PlainRecord
{
    public bool ExcludeAvailable { get; set; }
    public bool JoinAvailable { get; set; }
}
