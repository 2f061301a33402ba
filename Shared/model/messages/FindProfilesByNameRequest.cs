/*
 * Searches profiles by Name, with the same fields as the clan search.
 */
namespace com.stonecrow.vyr.messages;

public partial class FindProfilesByNameRequest : Message
{
    public override int Type => 142;

    public string Name { get; set; }
    public int RatingId { get; set; }
}
