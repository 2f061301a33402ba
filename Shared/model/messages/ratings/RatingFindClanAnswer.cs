/*
 * Returns a clan search result in a rating: the clan asked for, the listed clans, page and place.
 */
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindClanAnswer : ConfirmationMessage
{
    public override int Type => 1971;

    public PublicClan ClanRequest { get; set; }
    public List<RatingPublicClan> Clans { get; set; }
    public int Page { get; set; }
    public int Place { get; set; }
}
