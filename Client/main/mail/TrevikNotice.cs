namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A strip at the lower edge that shows short news, one after another. What is too long for it scrolls by.</summary>
public sealed class TrevikNotice : SceneComponent
{
    private const int Margin = 20;

    /// <summary>Of the time, before a long text begins to move and after it has come to its end.</summary>
    private const float Rest = 0.2f;

    [FromTemplate] private UILabel label = null!;
    [FromTemplate] private UISprite m_bg = null!;

    protected override void OnEnabled() => StartRoutine(ShowNotices());

    private IEnumerator ShowNotices()
    {
        while (true)
        {
            while (NoticeUtils.Notices.TryDequeue(out var notice))
            {
                for (int i = 0; i < notice.Count; i++)
                    yield return StartRoutine(Show(notice));
            }
            m_bg.SetActive(false);
            yield return Yielders.ForSeconds1;
        }
    }

    private IEnumerator Show(ScrollingNotice notice)
    {
        m_bg.SetActive(true);
        label.Text = Texts.Expand(notice.Content);
        int room = m_bg.Width - 2 * Margin;
        float begin = label.Width > room ? -room / 2f : -label.Width / 2f, way = Math.Max(label.Width - room, 0);
        for (float time = 0; time < notice.StaySeconds; time += Clock.Delta)
        {
            float progress = Math.Clamp((time / notice.StaySeconds - Rest) / (1 - 2 * Rest), 0, 1);
            label.Transform.LocalPosition = new(begin - way * progress, 0, 0);
            yield return null;
        }
    }
}
