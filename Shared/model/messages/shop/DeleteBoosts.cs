/*
 * Announces deleted boosts as Boost objects, where AddBoosts sends counts.
 */
using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class DeleteBoosts : OutgoingMessage
{
    public DeleteBoosts()
    {
    }

    /// <summary>
    /// Shares the list with the caller instead of copying it.
    /// </summary>
    public DeleteBoosts(List<Boost> values)
    {
        Values = values;
    }

    public override int Type => MessageTypes.DELETED_BOOSTS;

    public List<Boost> Values { get; set; }
}
