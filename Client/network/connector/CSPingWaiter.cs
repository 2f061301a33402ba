/*
 * Two background states, each tying one handler to one type of server message while it runs:
 * registered in OnStart, removed in OnEnd. A ping is answered with a new Ping, and a client log
 * message is written as an error with its investigator and data.
 */
namespace com.stonecrow.ember.network;

/// <summary>Answers the server's pings.</summary>
public class CSPingWaiter : CSAbstractBackground
{
    public override void OnStart() => Network.MessageDispatcher.Register(MessageTypes.PING, OnPing);

    public override void OnEnd() => SafeUnregister(OnPing);

    private void OnPing(Message message) => Network.SendMessageAsync(new Ping());
}

/// <summary>Writes what the server has to say into the client's log.</summary>
public class CSGiveClientLogWaiter : CSAbstractBackground
{
    public override void OnStart() => Network.MessageDispatcher.Register(MessageTypes.GIVE_CLIENT_LOG, OnGiveClientLog);

    public override void OnEnd() => SafeUnregister(OnGiveClientLog);

    private static void OnGiveClientLog(Message message)
    {
        var log = (GiveClientLog)message;
        SCDebug.Error("GiveClientLog", new ClientEventPairList(2) { { CEParamNameS.Investigator, log.Investigator }, { CEParamNameS.Data, log.Data } });
    }
}
