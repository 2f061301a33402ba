/*
 * Announces state changes for several profiles in one message.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileChangeStateList : OutgoingMessage
{
    public ProfileChangeStateList()
    {
    }

    public ProfileChangeStateList(OrderedDictionary<PublicProfile, int> changes)
    {
        Changes = changes;
    }

    public override int Type => MessageTypes.PROFILE_CHANGE_STATE_LIST;

    /// <summary>
    /// Maps a profile to its state number; lookups depend on how PublicProfile defines equality.
    /// </summary>
    public OrderedDictionary<PublicProfile, int> Changes { get; set; }
}
