namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Locks the button that calls for team mates after each call. The time also runs while the page is hidden.</summary>
public sealed class InviteTeamCounter : SceneComponent
{
    private const float inviteColdTime = 10;
    private const string RecruitText = "招募", RecruitLaterText = "招募队友({0}s)";

    [FromTemplate] private UILabel Label = null!;
    [FromTemplate] private UIButton Button = null!;

    private float inviteColdStartTime;
    private bool mUpdate;

    public void Activate()
    {
        (mUpdate, inviteColdStartTime) = (true, Clock.Time);
        Button.IsEnabled = false;
    }

    public void Deactivate()
    {
        mUpdate = false;
        Button.IsEnabled = true;
        Label.Text = FixedTexts.Get(RecruitText);
    }

    protected override void OnUpdate()
    {
        if (!mUpdate)
            return;
        float left = inviteColdStartTime + inviteColdTime - Clock.Time;
        if (left < 0)
            Deactivate();
        else
            Label.Text = FixedTexts.Format(RecruitLaterText, (int)left);
    }
}
