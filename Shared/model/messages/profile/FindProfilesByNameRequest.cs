/*
 * Searches for profiles by name, with a rating id alongside the text.
 */
namespace com.stonecrow.vyr.messages;

public partial class FindProfilesByNameRequest : Message
{
    public override int Type => MessageTypes.FIND_PROFILES_BY_NAME_REQUEST;

    public string Name { get; set; }
    public int RatingId { get; set; }
}
