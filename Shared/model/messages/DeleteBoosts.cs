/*
 * Lists boosts to delete as Boost objects, whereas AddBoosts uses types.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class DeleteBoosts : OutgoingMessage
{
    public override int Type => 1021;

    public List<Boost> Values { get; set; }
}
