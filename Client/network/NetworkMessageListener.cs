/*
 * Collects messages in memory between StartListening and StopListening, then writes them out as
 * one line of text each. Init has to run before StopListening, because it makes the folder that
 * the file goes into. AddMessage may be called from several threads, so the list is locked
 * wherever it is touched.
 */
using System.Text;

namespace com.stonecrow.common.network;

public enum NetworkMessageType
{
    Received = 0,
    Sended = 1,
}

/// <summary>
/// Records messages with their bytes and times into a text file, to look at or to play again.
/// A development aid: nothing records unless somebody starts it.
/// </summary>
public sealed class NetworkMessageListener
{
    private readonly List<NetworkMessageData> messages = [];
    private string? fullPath;
    private volatile bool isListening;

    public string FileName { get; private set; } = "";

    public bool IsListening() => isListening;

    /// <summary>Makes the folder of this run's recordings, once.</summary>
    public void Init(string projectPath) => fullPath ??= Directory.CreateDirectory(
        Path.Combine(projectPath, "BotScenarios", DateTime.Now.ToString("HH-mm-ss"))).FullName;

    public void StartListening(string fileName)
    {
        lock (messages)
            messages.Clear();
        FileName = fileName;
        isListening = true;
    }

    public void AddMessage(Message message, IClientByteBuffer buffer, NetworkMessageType messageType)
    {
        // Checked first, so that a message costs no encoding while nothing records.
        if (!isListening)
            return;
        // Only the first Length bytes are encoded, as the array behind the buffer may be longer.
        string rawMessage = Convert.ToBase64String(buffer.GetBuffer(), 0, buffer.Length);
        lock (messages)
            messages.Add(new NetworkMessageData(Utils.GetMilliTicks(), rawMessage, message, messageType));
    }

    /// <summary>Ends the recording and writes its file.</summary>
    public void StopListening()
    {
        if (!isListening)
            throw new InvalidOperationException("NetworkMessageListener is trying to stop listening, while not started listening.");
        // Lowered before writing, so that new messages are turned away while the file is made.
        isListening = false;
        try
        {
            // An existing file of the same name is overwritten. A failure here is only logged, and
            // FileName then keeps its value.
            using var file = new StreamWriter(Path.Combine(fullPath!, FileName), append: false, new UTF8Encoding(false));
            lock (messages)
                WriteMessages(file);
            FileName = "";
        }
        catch (Exception e)
        {
            SCDebug.Exception("Can't save NetworkMessageListener data to file.", e);
        }
    }

    private void WriteMessages(StreamWriter file)
    {
        // Times are written as gaps, the first one counted from zero: stamps 5000 and 5040 give
        // 5000 and 40.
        long previousTime = 0;
        foreach (var data in messages)
        {
            string direction = data.MessageType == NetworkMessageType.Received ? "RECEIVE" : "SEND";
            string messageType = MessageHelper.GetMessageTypeName(data.Message.Type);
            file.WriteLine(direction + ";" + messageType + ";" + (data.TimeStamp - previousTime) + ";" + data.RawMessage);
            previousTime = data.TimeStamp;
        }
    }

    private sealed record NetworkMessageData(long TimeStamp, string RawMessage, Message Message, NetworkMessageType MessageType);
}
