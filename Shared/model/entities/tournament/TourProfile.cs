namespace com.stonecrow.vyr.entities.tournament;

public partial class TourProfile : StoneCrowSerializable
{
    public sbyte Battles { get; set; }
    public int Points { get; set; }
    public int PointsForClan { get; set; }
    public int Position { get; set; }
    public sbyte Wins { get; set; }
    public sbyte WinsConsecutive { get; set; }
}
