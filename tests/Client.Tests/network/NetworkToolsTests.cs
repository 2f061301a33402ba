/*
 * Records messages to a file in a temporary folder and reads it back, checking that only messages
 * between StartListening and StopListening are written. Each line holds direction, type, a number
 * and the bytes in Base64, separated by semicolons.
 */
using System.IO;
using com.stonecrow.common.network;
using com.stonecrow.vyr.messages;

namespace Client.Tests.Networking;

public class NetworkToolsTests
{
    [Fact]
    public void RecorderWritesOneLineForEachMessage()
    {
        string folder = Directory.CreateTempSubdirectory().FullName;
        var recorder = new NetworkMessageListener();
        recorder.Init(folder);
        Assert.Throws<InvalidOperationException>(recorder.StopListening);
        // Not listening yet, so this message must be missing from the file, which has two lines
        // and not three.
        recorder.AddMessage(new Ping(), new ClientByteBuffer(1), NetworkMessageType.Received);

        recorder.StartListening("log-on");
        recorder.AddMessage(new LoginRequest(), new ClientByteBuffer([1, 2, 3]), NetworkMessageType.Sended);
        recorder.AddMessage(new LoginAnswer(), new ClientByteBuffer([4]), NetworkMessageType.Received);
        recorder.StopListening();

        // Finds the file in whatever subfolder the recorder chose; Single fails if there is more
        // than one.
        string[] lines = File.ReadAllLines(Directory.GetFiles(folder, "log-on", SearchOption.AllDirectories).Single());
        Directory.Delete(folder, recursive: true);
        Assert.Equal(2, lines.Length);
        // The bytes 1, 2, 3 are AQID in Base64, and the single byte 4 is BA==.
        Assert.Matches(@"^SEND;LOGIN_REQUEST \(10\);\d+;AQID$", lines[0]);
        Assert.Matches(@"^RECEIVE;LOGIN_ANSWER \(11\);\d+;BA==$", lines[1]);
    }
}
