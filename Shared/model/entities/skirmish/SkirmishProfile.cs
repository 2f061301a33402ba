namespace com.stonecrow.vyr.entities.skirmish;

public partial class SkirmishProfile : StoneCrowSerializable
{
    public int Duration { get; set; }
    public int Position { get; set; }
    public PublicProfile ProfileFirst { get; set; }
    public PublicProfile ProfileSecond { get; set; }
    public bool SecondGrey { get; set; }
}
