using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.ratings;

public partial class RatingFindYourClanAnswer : ConfirmationMessage
{
    public override int Type => 1961;

    public List<RatingPublicClan> Clans { get; set; }
    public int Page { get; set; }
    public int Place { get; set; }
}
