namespace com.stonecrow.vyr.entities.uw;

public partial class UniversalTab : StoneCrowSerializable
{
    public UWAction Action { get; set; }
    public DateTime Dt { get; set; }
    public string Icon { get; set; }
    public sbyte IconType { get; set; }
    public bool NoDate { get; set; }
    public bool OpenWhileNew { get; set; }
    public bool RemoveIfOpened { get; set; }
    public bool ShowEffect { get; set; }
    public List<string> Url { get; set; }
    public int tId { get; set; }
}
