/*
 * Searches for clans by name, with a rating id alongside the text.
 */
namespace com.stonecrow.vyr.messages;

public partial class FindClansByNameRequest : Message
{
    public override int Type => MessageTypes.FIND_CLANS_BY_NAME_REQUEST;

    public string Name { get; set; }
    public int RatingId { get; set; }
}
