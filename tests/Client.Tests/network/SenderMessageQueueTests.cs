/*
 * Checks SenderMessageQueue by itself, without a socket: which messages survive a broken session,
 * which numbers they get and in which order they leave. A fresh queue holds back numbered messages
 * until SessionRestored is called. Send puts a message in, GetMessage takes it out as the sending
 * side would, and Acknowledge plays the server's answer that confirms numbers. State pairs a
 * result's status with its completion, since a status can change while the result stays open.
 */
using static com.stonecrow.common.network.SendMessageAsyncResultStatus;

using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;
using com.stonecrow.vyr.messages.common;
using com.stonecrow.vyr.messages.configuration;

namespace Client.Tests.Networking;

public class SenderMessageQueueTests
{
    private readonly SenderMessageQueue queue = new(new NetworkSettings());

    [Fact]
    public void BrokenSessionKeepsWhatMustArriveAndRefusesTheRest()
    {
        var numbered = Send(new ChangeNameRequest());
        var unnumbered = Send(new OnlineProfileRequest());
        var opening = Send(new LoginRequest());

        // The numbered request reports the error but stays open, the unnumbered one is completed
        // with it, and the log-in may leave even now.
        Assert.Equal((ConnectionError, false), State(numbered));
        Assert.Equal((ConnectionError, true), State(unnumbered));
        Assert.Equal((None, false), State(opening));
        Assert.IsType<LoginRequest>(queue.GetMessage()!.Message);
        Assert.Null(queue.GetMessage());

        queue.SessionRestored();
        Assert.Equal(1, queue.GetMessage()!.Message.ClientSequenceNumber);
        Assert.Equal((Sent, false), State(numbered));
    }

    [Fact]
    public void AcknowledgementsAreCumulativeAndNeverStepBack()
    {
        queue.SessionRestored();
        var results = SendAndTake(5);

        Acknowledge(3);
        Acknowledge(3);
        // An answer numbered -1 confirms nothing and is let through, whereas 2 is below the
        // confirmed 3 and 6 is above the five sent.
        Acknowledge(-1);
        Assert.Equal([Delivered, Delivered, Delivered, Sent, Sent], results.Select(result => result.ResultStatus));
        Assert.Throws<NetworkSerializationException>(() => Acknowledge(2));
        Assert.Throws<NetworkSerializationException>(() => Acknowledge(6));
    }

    [Fact]
    public void BreakInTheMiddleKeepsTheOrderForTheNextSession()
    {
        queue.SessionRestored();
        var sent = SendAndTake(2);
        var waiting = Send(new ChangeNameRequest());
        Send(new IdsCommonRequest());
        var lost = Send(new OnlineProfileRequest());

        queue.SessionBroken(SerializationError);
        Assert.Equal((SerializationError, true), State(lost));
        Assert.All([.. sent, waiting], result => Assert.Equal((SerializationError, false), State(result)));

        queue.SessionRestored();
        var numbers = new List<int>();
        while (queue.GetMessage() is { } info)
            numbers.Add(info.Message.ClientSequenceNumber);
        // The unnumbered IdsCommonRequest goes first. Numbers 1 and 2 were taken before the break
        // but never confirmed, so they go out again ahead of 3.
        Assert.Equal([-1, 1, 2, 3], numbers);

        // Reset completes what still waits but doesn't restart the numbering, so after 1 to 3
        // comes 4.
        queue.Reset();
        Assert.Equal((Failed, true), State(waiting));
        Send(new ChangeNameRequest());
        Assert.Equal(4, queue.GetMessage()!.Message.ClientSequenceNumber);
    }

    private ISendMessageAsyncResult Send(Message message) => queue.SendMessageAsync(message, null, null);

    private ISendMessageAsyncResult[] SendAndTake(int count)
    {
        var results = new ISendMessageAsyncResult[count];
        for (int i = 0; i < count; i++)
        {
            results[i] = Send(new ChangeNameRequest());
            queue.GetMessage();
        }
        return results;
    }

    private void Acknowledge(int number) =>
        queue.SetConfirmedClientSequenceNumber(new ChangeNameAnswer { ClientSequenceNumber = number });

    private static (SendMessageAsyncResultStatus, bool) State(ISendMessageAsyncResult result) =>
        (result.ResultStatus, result.IsCompleted);
}
