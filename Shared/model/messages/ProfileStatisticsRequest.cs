/*
 * Asks for statistics, naming the player by a whole PublicProfile object.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class ProfileStatisticsRequest : Message
{
    public override int Type => 140;

    public PublicProfile Profile { get; set; }
}
