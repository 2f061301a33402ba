using System.Globalization;

namespace com.stonecrow.common.analytics;

/// <summary>Reports events to the game server. Those raised without a connection wait for one. Main thread only.</summary>
public static class SendEventHelper
{
    private static readonly List<EventMessage> m_deferredEventMessages = [];

    /// <summary>Takes over the parameters, which must not be used again.</summary>
    public static void SendEvent(Network? network, ClientEventName eventType, ClientEventPairList? parameters)
    {
        parameters ??= [];
        var time = ErrorUtils.GetErrorTime().ToString(ClientEventPair.DATE_PATTERN, CultureInfo.InvariantCulture);
        parameters.Insert(0, new ClientEventPair(nameof(CEParamNameD.ClientTime), time, ClientEventPair.TYPE_DATE));
        parameters.Add(CEParamNameS.GameSessionId, SCSystemInfo.GameSessionId);
        ClientStringUtils.NormalizeParameters(parameters, EmberDebugHelpers.StringLengthMax, int.MaxValue);
        var message = new EventMessage
        {
            Event = new ClientEvent { Type = eventType.ToString(), Parameters = parameters },
            Platform = SCSystemInfo.Platform,
            BuildVersion = $"{ClientIdentity.Version}.{ClientIdentity.BuildNumber}",
        };
        if (network != null)
        {
            network.SendMessageAsync(message);
            return;
        }
        // Parameters may hold secrets, so the log gets only the name.
        SCDebug.Info("SendEventHelper.SendEventMessage::Deferred event message: " + eventType);
        m_deferredEventMessages.Add(message);
    }

    /// <summary>Sends what has waited. A failure drops the rest.</summary>
    public static void TrySendDeferredEventMessages(Network network)
    {
        try
        {
            foreach (var message in m_deferredEventMessages)
                network.SendMessageAsync(message);
        }
        catch (Exception error)
        {
            SCDebug.Exception(error);
        }
        ClearDeferredEventMessages();
    }

    public static void ClearDeferredEventMessages() => m_deferredEventMessages.Clear();
}
