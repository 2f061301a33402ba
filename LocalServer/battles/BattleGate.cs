/*
 * Handles the messages that arrive on the battle port and ties each session to a seat. LogIn
 * stores the seat as the session's client, and the other handlers recognise a player by it.
 * Whatever touches a battle's state is posted to that battle and not done here. A lost connection
 * comes back through Restore, which needs the session and the secret of its battle.
 */
using com.stonecrow.vyr.entities.battle.aicomm;
using com.stonecrow.vyr.messages.session;
using com.stonecrow.vyr.messages.special;
using LocalServer.Logon;

namespace LocalServer.Battles;

/// <summary>The port of the battles: lets in who has a ticket, and passes all that he sends to his battle's thread.</summary>
internal sealed class BattleGate(Func<LoginToBattleRequest, Seat?> findSeat)
{
    public MessageHandlers CreateHandlers()
    {
        var handlers = new MessageHandlers { Fallback = PassOn, Admits = Admits };
        handlers.Register<LoginToBattleRequest>(LogIn);
        handlers.Register<BattleSessionRestoreRequest>(Restore);
        // A seated player gets the clock of his battle, others that of the server.
        handlers.Register<TimeSyncRequest>((connection, request) => connection.Send(StartHandlers.TellTime(
            request, connection.Session.Client is Seat seat ? DateTimeOffset.FromUnixTimeMilliseconds(seat.Battle.Now) : GameClock.UtcNow)));
        handlers.Register<BattleLogoutRequest>(LogOut);
        return handlers;
    }

    /// <summary>
    /// Before login only the two ways in and harmless messages pass; messages of a battle need a
    /// login.
    /// </summary>
    private static bool Admits(int type, bool isLoggedIn) =>
        type is MessageTypes.LOGIN_TO_BATTLE_REQUEST or MessageTypes.BATTLE_SESSION_RESTORE_REQUEST || ClientMessages.IsHarmless(type) ||
        (isLoggedIn && ClientMessages.IsOfBattle(type));

    private void LogIn(ServerConnection connection, LoginToBattleRequest request)
    {
        if (findSeat(request) is not { } seat)
        {
            connection.Send(new LoginToBattleAnswer { Status = LoginToBattleAnswer.STATUS_NOT_VALID_SESSION_ID, LoggedIn = [] });
            return;
        }
        connection.OpenSession();
        // Read after OpenSession, so that the seat is put on the session just opened.
        var session = connection.Session;
        session.Client = seat;
        seat.Battle.Post(() => seat.Battle.LogIn(seat, session));
    }

    private static void Restore(ServerConnection connection, BattleSessionRestoreRequest request)
    {
        // A known session with the secret of another battle is refused before anything is resumed.
        // Other failures are answered with the reason that the connection gives.
        if (connection.FindSession(request.SessionId)?.Client is Seat seat && seat.Battle.Secret != request.BattleSessionId)
            connection.Send(new BattleSessionRestoreAnswer { Status = BattleSessionRestoreAnswer.STATUS_BATTLE_SESSION_WAS_NOT_FOUND });
        else if (!connection.ResumeSession(request.SessionId, request, new BattleSessionRestoreAnswer()))
            connection.Send(new BattleSessionRestoreAnswer { Status = connection.RefusalOf(request.SessionId) });
    }

    /// <summary>For any other reason he may come back.</summary>
    private static void LogOut(ServerConnection connection, BattleLogoutRequest request)
    {
        // Only quitting on purpose gives up the seat.
        if (connection.Session.Client is Seat seat && request.Reason == (int)LogoutReason.UserQuit)
            seat.Battle.Post(() => seat.Battle.GiveUp(seat));
    }

    private static void PassOn(ServerConnection connection, Message message)
    {
        var session = connection.Session;
        // Other types, and senders without a seat, are dropped without an answer.
        if (session.Client is Seat seat && message is AIComm or ClientReadyToPlay or BattleLoadingRequest)
            seat.Battle.Post(() => seat.Battle.Take(seat, session, message));
    }
}
