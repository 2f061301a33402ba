namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The line that tells the player what the field expects of him now. It leaves the word to the tutorial.</summary>
public class GUIModeDescriptor : SceneComponent
{
    [FromTemplate] private UILabel m_labelMessage = null!;
    [FromTemplate] private float m_briefSeconds = 3;

    public void Show(string text)
    {
        StopAllRoutines();
        SceneObject.SetActive(true);
        m_labelMessage.Text = text;
    }

    public void Show(int stringId) => Show(Texts.Get(stringId));

    /// <summary>For a remark that no mode will take away again.</summary>
    public void ShowBriefly(string text)
    {
        Show(text);
        StartRoutine(HideSoon());
    }

    public void Hide() => SceneObject.SetActive(false);

    protected override void OnLateUpdate() => GetComponent<UIArea>()!.Alpha = Hud.GUI2D.TutorialHint.IsActiveAndEnabled ? 0 : 1;

    private IEnumerator HideSoon()
    {
        yield return Yielders.ForSeconds(m_briefSeconds);
        Hide();
    }
}
