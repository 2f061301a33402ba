namespace com.stonecrow.vyr.scenes.logon;

/// <summary>Asks for consent to what the game stores and sends, until it has been given once.</summary>
public class PolicyCtrl : SceneComponent
{
    [FromTemplate] private SceneObject root = null!;
    [FromTemplate] private SceneObject panel1 = null!;
    [FromTemplate] private SceneObject panel2 = null!;
    [FromTemplate] private GUIButtonClickAction m_cancel = null!;
    [FromTemplate] private GUIButtonClickAction m_agree = null!;
    [FromTemplate] private GUIButtonClickAction m_sure = null!;

    private static string Key => ClientConfiguration.Instance.PrefKeys.PolicyState;

    protected override void OnCreated()
    {
        var hasAgreed = Preferences.GetInt(Key) == 1;
        root.SetActive(!hasAgreed);
        if (hasAgreed)
            LoadSplash();
        m_cancel.OnClickAction = ApplicationUtils.Quit;
        m_agree.OnClickAction = Agree;
        m_sure.OnClickAction = LoadSplash;
    }

    private static void LoadSplash() => ApplicationUtils.LoadScene(VyrScene.Splash);

    private void Agree()
    {
        Preferences.SetInt(Key, 1);
        Preferences.Save();
        panel1.SetActive(false);
        panel2.SetActive(true);
    }
}

/// <summary>Keeps the senders of error reports alive over all scenes.</summary>
public class ClientErrorMessageSenderManager : StagehandSingleton<ClientErrorMessageSenderManager>;
