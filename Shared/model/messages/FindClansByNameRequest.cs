/*
 * Searches clans by Name, with a RatingId as second criterion.
 */
namespace com.stonecrow.vyr.messages;

public partial class FindClansByNameRequest : Message
{
    public override int Type => 144;

    public string Name { get; set; }
    public int RatingId { get; set; }
}
