/*
 * Asks for the statistics of the given profile; ProfileStatisticsAnswer replies.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ProfileStatisticsRequest : Message
{
    public override int Type => MessageTypes.PROFILE_STATISTICS_REQUEST;

    public PublicProfile Profile { get; set; }
}
