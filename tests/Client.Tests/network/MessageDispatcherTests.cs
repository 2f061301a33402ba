/*
 * Pins down which handlers MessageDispatcher calls and in which order. The handlers write their
 * names into one list, which is compared after a series of dispatches. The expected lists show
 * that the global handler hears only messages whose type has a handler, and that the unhandled one
 * hears the rest.
 */
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;

namespace Client.Tests.Networking;

public class MessageDispatcherTests
{
    private readonly List<string> calls = [];

    [Fact]
    public void ListenersHearTheirTypesInOrder()
    {
        var dispatcher = new MessageDispatcher(null);
        dispatcher.RegisterGlobalMessageHandler(Global);
        dispatcher.RegisterUnhandledMessageHandler(Unhandled);
        // PING is given twice, yet the handler is called once per message.
        dispatcher.Register([MessageTypes.PING, MessageTypes.PING, MessageTypes.LOGIN_ANSWER], Failing);
        dispatcher.Register(MessageTypes.PING, Second);
        // This type is refused: SafeRegister says so by its result, Register by an exception.
        Assert.False(dispatcher.SafeRegister(MessageTypes.TIME_SYNC_ANSWER, Second));
        Assert.Throws<NetworkException>(() => dispatcher.Register(MessageTypes.TIME_SYNC_ANSWER, Second));

        dispatcher.Dispatch(new Ping());
        dispatcher.Dispatch(new TimeSyncAnswer());
        // Ping gives "Global" and "Failing"; the exception stays inside Dispatch but keeps Second
        // from its turn. TimeSyncAnswer gives only "Unhandled".
        Assert.Equal(["Global", "Failing", "Unhandled"], calls);

        calls.Clear();
        // One call removes the handler from all its types, which is why LoginAnswer is unhandled
        // below.
        Assert.True(dispatcher.SafeUnregister(Failing));
        Assert.False(dispatcher.SafeUnregister(Failing));
        dispatcher.Dispatch(new Ping());
        dispatcher.Dispatch(new Ping());
        dispatcher.Dispatch(new LoginAnswer());
        Assert.Equal(["Global", "Second", "Unhandled", "Unhandled"], calls);

        // Removes itself while it is being called, so the second Ping finds no handler.
        void Second(Message message)
        {
            calls.Add("Second");
            dispatcher.SafeUnregister(Second);
        }
    }

    [Fact]
    public void CommandAnswersPassEverybodyElse()
    {
        var dispatcher = new MessageDispatcher(_ => calls.Add("Channel"));
        dispatcher.Register(MessageTypes.COMMON_ANSWER, Unhandled);
        dispatcher.Dispatch(new IdsCommonAnswer());
        Assert.Equal(["Channel"], calls);
    }

    private void Global(Message message) => calls.Add("Global");

    private void Unhandled(Message message) => calls.Add("Unhandled");

    private void Failing(Message message)
    {
        calls.Add("Failing");
        throw new InvalidOperationException("A handler that fails");
    }
}
