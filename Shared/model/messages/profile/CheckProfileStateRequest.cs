/*
 * Asks for the state of the given profile; ProfileChangeState declares the state values.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.profile;

public partial class CheckProfileStateRequest : Message
{
    public override int Type => MessageTypes.CHECK_PROFILE_STATE_REQUEST;

    public PublicProfile Profile { get; set; }
}
