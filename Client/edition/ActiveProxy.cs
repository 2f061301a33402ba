namespace VYR_Assets.Scripts.Config;

/// <summary>A text of the configuration.</summary>
public class ClientNewStr
{
    public int id { get; set; }

    public string catalogue { get; set; } = "";

    public string zh { get; set; } = "";
}

/// <summary>The activities' tables.</summary>
public static partial class ActiveProxy
{
    private static Dictionary<string, ClientNewStr>? m_clientStrNew;

    /// <summary>Texts that go before those of the languages; null without the table.</summary>
    public static Dictionary<string, ClientNewStr>? ClientStrNew
    {
        get
        {
            if (m_clientStrNew == null && ConfigManager.ConfigDictionary.ContainsKey(ConfigManager.client_strnew))
                ConfigManager.GetConfig(ConfigManager.client_strnew, out m_clientStrNew);
            return m_clientStrNew;
        }
    }
}
