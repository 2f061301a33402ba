/*
 * Takes a screenshot after an optional delay, blurs it and puts it on a texture widget whenever
 * the component is enabled. The component owns the render target: it destroys the old one before
 * it takes a new still, and the last one when it is disabled outside of battle or destroyed.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>Puts a blurred still of the screen behind a popup, taken anew whenever that is shown.</summary>
public class GUIBackgroundSelfBlur : SceneComponent
{
    [FromTemplate(Optional = true)] private UITexture? m_uiTexture;
    [FromTemplate] private float m_delay;
    [FromTemplate(Optional = true)] private Material? m_blur;
    [FromTemplate] private int m_iterations = 2;
    [FromTemplate] private float m_factor = 1, m_grayscale, m_overlay = 1;
    [FromTemplate] private Color m_color = Color.White;

    private RenderTarget? m_renderTexture;

    public void Show() => StartRoutine(InternalShow());

    public void Hide()
    {
        StopAllRoutines();
        m_uiTexture.SetActive(false);
    }

    protected override void OnCreated() => m_uiTexture.SetActive(false);

    protected override void OnEnabled() => Show();

    protected override void OnDisabled()
    {
        // In battle the still and its target are kept. The next InternalShow or OnDestroyed frees
        // the target.
        if (ClientContext.ActiveScene == VyrScene.Battle)
            return;
        Hide();
        SceneObject.Destroy(m_renderTexture);
    }

    protected override void OnDestroyed() => SceneObject.Destroy(m_renderTexture);

    private IEnumerator InternalShow()
    {
        if (m_uiTexture == null)
        {
            SCDebug.Error("GUIBackgroundBlur::UiTexture is null. GameObject: " + Name);
            yield break;
        }
        if (m_delay > 0)
            yield return Yielders.ForSeconds(m_delay);
        // Hidden before the shot, so that the old still doesn't get into the new one.
        m_uiTexture.SetActive(false);
        SceneObject.Destroy(m_renderTexture);
        m_uiTexture.MainTexture = m_renderTexture = ScreenShotUtils.MakeRenderTextureScreenshot();
        // Without a material the still is shown unblurred, and the settings for iterations, factor
        // and colour have no effect.
        if (m_blur != null)
            ScreenShotUtils.BlurScreenshotNonAlloc(m_renderTexture, m_blur, m_iterations, m_factor, m_color, m_grayscale, m_overlay);
        m_uiTexture.SetActive(true);
    }
}
