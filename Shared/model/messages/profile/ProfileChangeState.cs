/*
 * Announces one profile's new presence state; ProfileChangeStateList covers several profiles at
 * once.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.profile;

public partial class ProfileChangeState : OutgoingMessage
{
    /// <summary>
    /// Being 0, this is also what State holds when the parameterless constructor is used and
    /// nothing is assigned.
    /// </summary>
    public const int OFFLINE = 0;
    public const int ONLINE = 1;
    public const int PAUSE = 2;
    public const int BATTLE = 3;

    public ProfileChangeState()
    {
    }

    public ProfileChangeState(PublicProfile profile, int state)
    {
        Profile = profile;
        State = state;
    }

    public override int Type => MessageTypes.PROFILE_CHANGE_STATE;

    [Text(TextKind.Id)] public PublicProfile Profile { get; set; }
    public int State { get; set; }
}
