/*
 * Answers WorldWarRegionInfoRequest with a region and its top clans, or with one of the two status
 * codes for a region query.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.clan;

public partial class WorldWarRegionInfoAnswer : ConfirmationMessage
{
    public const sbyte STATUS_HAVE_NO_OWNER = 1;
    public const sbyte STATUS_TURN_IS_ON = 2;

    public override int Type => MessageTypes.WORLD_WAR_REGION_INFO_ANSWER;
    public override int RequestType => MessageTypes.WORLD_WAR_REGION_INFO_REQUEST;

    public Region Region { get; set; }
    /// <summary>
    /// Marked to appear in text by size, under the label topClans.
    /// </summary>
    [Text(TextKind.Size, Label = "topClans")] public List<RatingPublicClan> TopClans { get; set; }
}
