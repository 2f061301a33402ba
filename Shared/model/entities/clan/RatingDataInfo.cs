namespace com.stonecrow.vyr.entities.clan;

/// <summary>A page of a ranking with the row of the one who asked.</summary>
public class RatingDataInfo<T>
{
    public RatingDataInfo()
    {
    }

    public RatingDataInfo(List<RatingData<T>> participants, RatingData<T> ownData, int page)
    {
        Participants = participants;
        OwnData = ownData;
        Page = page;
    }

    public List<RatingData<T>> Participants { get; set; }
    public RatingData<T> OwnData { get; set; }
    public int Page { get; set; }
}
