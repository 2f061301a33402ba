/*
 * Delivers a mission result, supplied through the constructor or assigned to Result afterwards.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.missions;

public partial class MissionResultNotification : OutgoingMessage
{
    /// <summary>
    /// Keeps creation without arguments possible alongside the constructor below.
    /// </summary>
    public MissionResultNotification()
    {
    }

    public MissionResultNotification(MissionResult result)
    {
        Result = result;
    }

    public override int Type => MessageTypes.MISSION_RESULT_NOTIFICATION;

    public MissionResult Result { get; set; }
}
