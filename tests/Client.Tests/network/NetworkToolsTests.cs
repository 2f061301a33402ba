using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading.Tasks;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

namespace Client.Tests.Networking;

public class NetworkToolsTests
{
    [Theory]
    [InlineData(CheckerType.Generate204, "204 No Content", "", true)]
    [InlineData(CheckerType.Generate204, "200 OK", "", false)]
    [InlineData(CheckerType.Generate204, null, "", false)]
    [InlineData(CheckerType.Blank, "200 OK", "", true)]
    [InlineData(CheckerType.Blank, "200 OK", "Log in to the hotel", false)]
    public void InternetIsThereOnlyWithTheRightAnswer(CheckerType type, string? status, string body, bool isExpected)
    {
        using var page = new TcpListener(IPAddress.Loopback, 0);
        page.Start();
        using var checker = new InternetConnectionChecker(type, new Uri("http://" + page.LocalEndpoint));
        if (status == null)
            page.Stop();
        else
            _ = AnswerAsync(page, status, body);
        bool? verdict = null;
        checker.Completed += isConnected => verdict = isConnected;
        Assert.False(checker.IsDone);

        checker.SendRequest();
        Assert.True(TestClient.WaitUntil(() => checker.IsDone));
        checker.Update();
        Assert.Equal((isExpected, isExpected), (verdict, checker.IsConnected));
    }

    [Fact]
    public void RecorderWritesOneLineForEachMessage()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var recorder = new NetworkMessageListener();
        recorder.Init(folder);
        Assert.Throws<InvalidOperationException>(recorder.StopListening);
        recorder.AddMessage(new Ping(), new ClientByteBuffer(1), NetworkMessageType.Received);

        recorder.StartListening("log-on");
        recorder.AddMessage(new LoginRequest(), new ClientByteBuffer([1, 2, 3]), NetworkMessageType.Sended);
        recorder.AddMessage(new LoginAnswer(), new ClientByteBuffer([4]), NetworkMessageType.Received);
        recorder.StopListening();

        string[] lines = File.ReadAllLines(Directory.GetFiles(folder, "log-on", SearchOption.AllDirectories).Single());
        Directory.Delete(folder, recursive: true);
        Assert.Equal(2, lines.Length);
        Assert.Matches(@"^SEND;LOGIN_REQUEST \(10\);\d+;AQID$", lines[0]);
        Assert.Matches(@"^RECEIVE;LOGIN_ANSWER \(11\);\d+;BA==$", lines[1]);
    }

    private static async Task AnswerAsync(TcpListener page, string status, string body)
    {
        using var client = await page.AcceptTcpClientAsync();
        Assert.NotEqual(0, await client.GetStream().ReadAsync(new byte[4096]));
        await client.GetStream().WriteAsync(Encoding.ASCII.GetBytes(
            "HTTP/1.1 " + status + "\r\nConnection: close\r\nContent-Length: " + body.Length + "\r\n\r\n" + body));
    }
}
