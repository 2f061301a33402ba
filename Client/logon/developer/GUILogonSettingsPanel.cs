namespace com.stonecrow.vyr.scenes.logon.gui;

/// <summary>What the client knows of its system.</summary>
public class GUILogonSettingsPanel : GUILogonMagicalPanel
{
    private const int ShownTokenLength = 9;
    private const int LineLength = 55;
    private const int MostCharacters = 3200;

    [FromTemplate] private UILabel m_label = null!;

    public static string SplitString(string text, int length) => string.Join('\n', text.Chunk(length).Select(line => new string(line)));

    protected override void OnCreated()
    {
        var info = new ClientEventPairList();
        StatisticsCollection.GetSystemInfo(info);
        var token = Preferences.GetString(ClientConfiguration.Instance.PrefKeys.ClientToken, "<empty>");
        var system = string.Join('\n', info.Select(pair => SplitString($"{pair.Key}='{pair.Value}',", LineLength)));
        m_label.Text = Cut("ClientToken='" + Cut(token, ShownTokenLength) + "',\n" + system, MostCharacters);
    }

    private static string Cut(string text, int length) => text[..Math.Min(text.Length, length)];
}

/// <summary>Tells whether the build's names are hidden.</summary>
public class GUILogonTestsPanel : GUILogonMagicalPanel
{
    [FromTemplate] private UILabel m_label = null!;

    protected override void OnCreated() =>
        m_label.Text = "Obfuscation test:\n" + Test("1", typeof(LoginRequest)) + Test("2", typeof(Sender)) + Test("3", typeof(BattleAct));

    private static string Test(string header, Type type) =>
        $"{header}: '{type.FullName}' - {(type.FullName is ['¤', .., '§'] ? "[00ff00]pass" : "[ff0000]fail")}[-]\n";
}
