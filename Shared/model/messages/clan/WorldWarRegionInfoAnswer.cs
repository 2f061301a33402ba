using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarRegionInfoAnswer : ConfirmationMessage
{
    public override int Type => 2306;

    public Region Region { get; set; }
    public List<RatingPublicClan> TopClans { get; set; }
}
