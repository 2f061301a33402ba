/*
 * Puts a place and a value beside whatever is ranked. The type parameter lets one class serve
 * players and clans, and the text form comes from TextForm.
 */
namespace com.stonecrow.vyr.entities.clan;

/// <summary>A ranked player or clan.</summary>
public class RatingData<T>
{
    public RatingData()
    {
    }

    public RatingData(T participant, int place, int value)
    {
        Participant = participant;
        Place = place;
        Value = value;
    }

    public T Participant { get; set; }
    public int Place { get; set; }
    public int Value { get; set; }

    public override string ToString() => TextForm.Of(this);
}
