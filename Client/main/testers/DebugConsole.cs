namespace com.stonecrow.vyr.scenes.main;

/// <summary>The end of the log on the screen, behind a button at its upper edge. Once it listens it stays through all scenes.</summary>
public sealed class DebugConsole : SoloSingleton<DebugConsole>
{
    private const int KeptLines = 24, LineHeight = 17;
    private const int ButtonWidth = 110, ButtonHeight = 22;

    // Any thread may log.
    private readonly Queue<string> m_lines = new();
    private int m_errors;
    private bool m_isOpen;

    public string Text
    {
        get
        {
            lock (m_lines)
                return string.Join('\n', m_lines);
        }
    }

    /// <summary>An entry may be the beginning of many addresses.</summary>
    public static bool IsWantedOn(string serverIp) => ClientConfiguration.ConsoleServers.Any(entry => entry != "" && serverIp.Contains(entry));

    public void Listen()
    {
        SCDebug.Logged -= Add;
        SCDebug.Logged += Add;
    }

    protected override void OnDestroyed()
    {
        SCDebug.Logged -= Add;
        base.OnDestroyed();
    }

    protected override void OnDebugGui()
    {
        var button = new Rect((Display.Width - ButtonWidth) / 2, 0, ButtonWidth, ButtonHeight);
        m_isOpen ^= DebugGui.Button(button, m_errors == 0 ? "Log" : $"Log: {m_errors} errors");
        if (m_isOpen)
            DebugGui.TextArea(new Rect(0, ButtonHeight, Display.Width, KeptLines * LineHeight), Text);
    }

    private void Add(DebugLevel level, string text)
    {
        lock (m_lines)
        {
            m_lines.Enqueue(level + ": " + text.Split('\n')[0]);
            if (m_lines.Count > KeptLines)
                m_lines.Dequeue();
            if (level >= DebugLevel.Error)
                m_errors++;
        }
    }
}
