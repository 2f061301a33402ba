/*
 * Sends malformed frames to a real server and to a real client and checks that each ends the
 * connection without allocating much memory. CreateAttack turns a name into bytes, and the same
 * names drive the tests of both ends. Against the server, AssertEnds waits until the connection is
 * closed, and a normal client then connects to show that the server still works. Against the
 * client, a bare listener plays the server and the test waits for the client's event thread to
 * end. Allocation is counted for the whole process, so other tests must not run at the same time.
 */
using System.Buffers.Binary;
using System.IO;
using System.IO.Compression;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using LocalServer.Transport;
using com.stonecrow.common.network;

namespace Client.Tests.Networking;

/// <summary>Runs alone, because it measures the memory of the whole process.</summary>
[CollectionDefinition(nameof(HostilePeerTests), DisableParallelization = true)]
[Collection(nameof(HostilePeerTests))]
public class HostilePeerTests
{
    private const int ErrorMessage = 102;
    /// <summary>
    /// Well below the 200 MB that the bomb unpacks to and the 2 GB that the huge length announces,
    /// so believing either would break the limit.
    /// </summary>
    private const long MemoryLimit = 64L * 1024 * 1024;

    /// <summary>Bytes that end a connection at either end, each with a name for the test's report.</summary>
    public static TheoryData<string> Attacks => ["negative length", "huge length", "unknown type", "no type", "garbage", "bomb", "leftover"];

    [Theory]
    [MemberData(nameof(Attacks))]
    public void ServerEndsTheConnectionAndGoesOn(string attack)
    {
        using var server = new TestServer(() => new TransportSettings { Port = 21600, HasKeyExchange = false });
        // Built before the count starts, so that the bomb's own buffers are not charged to the
        // server.
        byte[] bytes = CreateAttack(attack);
        // This total only grows, so memory that was collected in between still counts.
        long allocated = GC.GetTotalAllocatedBytes();
        using var hostile = new TcpClient("127.0.0.1", server.Port);

        AssertEnds(hostile, bytes);
        Assert.InRange(GC.GetTotalAllocatedBytes() - allocated, 0, MemoryLimit);
        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
        using var client = new TestClient();
        Assert.True(client.Connect(server.Port));
    }

    [Fact]
    public void ServerGivesUpHalfFramesAndMessagesBeforeTheKeys()
    {
        using var server = new TestServer(() => new TransportSettings { Port = 21700, FrameTimeout = TimeSpan.FromMilliseconds(300) });
        using var half = new TcpClient("127.0.0.1", server.Port);
        // The prefix 0, 0, 1, 0 announces 256 bytes, of which only two follow. The connection can
        // therefore end only through the frame timeout of 300 ms.
        AssertEnds(half, [0, 0, 1, 0, 0, 0]);
        using var early = new TcpClient("127.0.0.1", server.Port);
        // This frame is complete, so it is not the timeout that is tested here: type 10, a login
        // request, arrives before any keys were exchanged.
        AssertEnds(early, CreateFrame([0, 0, 0, 10, 0, 0, 0, 4]));
        Assert.True(TestClient.WaitUntil(() => server.ConnectionCount == 0));
    }

    [Theory]
    [MemberData(nameof(Attacks))]
    public void ClientReportsTheErrorAndEndsItsThreads(string attack)
    {
        byte[] bytes = CreateAttack(attack);
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var client = new TestClient();
        Assert.True(client.Connect(((IPEndPoint)listener.LocalEndpoint).Port));
        using var hostile = listener.AcceptTcpClient();
        long allocated = GC.GetTotalAllocatedBytes();
        hostile.GetStream().Write(bytes);

        // The last event is read only after the thread has ended, when no further event can
        // replace it.
        Assert.True(TestClient.WaitUntil(() => client.EventThread is { IsAlive: false }));
        Assert.InRange(GC.GetTotalAllocatedBytes() - allocated, 0, MemoryLimit);
        Assert.Equal((NetworkEventType.SerializationError, Network.SocketErrorException), client.LastEvent);
        // An error leaves the final cleanup to the caller: the state is checked for None after
        // Disconnect.
        client.Network.Disconnect(NetworkDisconnectMode.Immediately);
        Assert.Equal(NetworkState.None, client.Network.State);
    }

    [Fact]
    public void ClientNoticesAServerThatLeavesInTheMiddleOfAFrame()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        using var client = new TestClient();
        Assert.True(client.Connect(((IPEndPoint)listener.LocalEndpoint).Port));
        // Leaving the using block closes the connection after two of the 256 announced bytes.
        using (var server = listener.AcceptTcpClient())
            server.GetStream().Write([0, 0, 1, 0, 0, 0]);
        Assert.True(TestClient.WaitUntil(() => client.EventThread is { IsAlive: false }));
        Assert.Equal(NetworkEventType.SocketError, client.LastEvent.Type);
    }

    /// <summary>
    /// Passes when the peer closes the connection, either in order (ReadByte returns -1) or by a
    /// reset, which can happen when it closes with bytes still unread. Bytes that the peer sends
    /// before that are skipped. If it does nothing, the receive timeout raises an IOException with
    /// another error code, and the assertion fails.
    /// </summary>
    private static void AssertEnds(TcpClient peer, byte[] bytes)
    {
        peer.ReceiveTimeout = (int)TestClient.Patience.TotalMilliseconds;
        try
        {
            peer.GetStream().Write(bytes);
            while (peer.GetStream().ReadByte() != -1)
            {
            }
        }
        catch (IOException e)
        {
            Assert.Equal(SocketError.ConnectionReset, Assert.IsType<SocketException>(e.InnerException).SocketErrorCode);
        }
    }

    /// <summary>
    /// The first two are bare length prefixes, -1 and 2147483647, without a body. "no type" holds
    /// two bytes where the type needs four, and "bomb" puts its type uncompressed before the
    /// deflated body, as in a regular frame.
    /// </summary>
    private static byte[] CreateAttack(string attack) => attack switch
    {
        "negative length" => [0xFF, 0xFF, 0xFF, 0xFF],
        "huge length" => [0x7F, 0xFF, 0xFF, 0xFF],
        "unknown type" => CreateFrame([0x7F, 0, 0, 0, 0, 0, 0, 4]),
        "no type" => CreateFrame([0, 0]),
        "garbage" => CreateGarbage(),
        "bomb" => CreateFrame([0, 0, 0, ErrorMessage, .. CreateBomb()]),
        "leftover" => CreateFrame([0, 0, 0, 100, 0, 0, 0, 12, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 1]),
        _ => throw new ArgumentOutOfRangeException(nameof(attack)),
    };

    private static byte[] CreateGarbage()
    {
        byte[] garbage = new byte[100_000];
        // The fixed seed gives the same bytes in each run, so a failure can be repeated.
        new Random(1).NextBytes(garbage);
        return garbage;
    }

    /// <summary>
    /// Puts the payload's length before it, so that only the payload is wrong: [0, 0] becomes 0, 0,
    /// 0, 2, 0, 0.
    /// </summary>
    private static byte[] CreateFrame(byte[] payload)
    {
        byte[] frame = new byte[sizeof(int) + payload.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame, payload.Length);
        payload.CopyTo(frame, sizeof(int));
        return frame;
    }

    /// <summary>200 MB of nothing in less than a frame.</summary>
    private static byte[] CreateBomb()
    {
        using var bomb = new MemoryStream();
        // The deflater writes its last block when it is disposed, so this block has to end before
        // ToArray.
        using (var deflater = new DeflateStream(bomb, CompressionLevel.SmallestSize, leaveOpen: true))
        {
            byte[] zeros = new byte[1024 * 1024];
            for (int i = 0; i < 200; i++)
                deflater.Write(zeros);
        }
        return bomb.ToArray();
    }
}
