/*
 * Feeds a ConnectionHoleChecker 300 ticks with one order sent and perhaps returned, and counts how
 * often it asks for the session to be restored.
 */
using com.stonecrow.common.network;
using com.stonecrow.vyr.entities.battle.aicomm;

namespace Client.Tests.Networking;

public class ConnectionHoleCheckerTests
{
    [Theory]
    [InlineData(80, 120, 0)]
    [InlineData(80, null, 1)]
    [InlineData(70, null, 0)]
    public void OrderThatDoesNotComeBackRestoresTheSession(int sentAt, int? returnedAt, int expected)
    {
        int restores = 0;
        var checker = new ConnectionHoleChecker(_ => restores++, 0);
        var order = new AICommCRC { GraphicsTick = 300 };
        for (int tick = 1; tick <= 300; tick++)
        {
            checker.Update(tick);
            if (tick == sentAt)
                checker.OnAICommandSended(order);
            checker.OnIntervalReceived(tick == returnedAt ? [order] : null);
            // No restore may come within 50 ticks of sending. An order lost at tick 80 brings
            // exactly one later, one lost at tick 70 none.
            Assert.True(tick > sentAt + 50 || restores == 0);
        }
        Assert.Equal(expected, restores);
    }
}
