namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>Fades a model in and out. A new fade goes on from where the last one stands.</summary>
public class RendererAlphaFade : SceneComponent
{
    private const float LeastAlphaForShadows = 0.99f;

    private readonly MaterialValues m_materialPropertyBlock = new();
    private (Renderer Renderer, bool CastsShadows)[] m_renderers = [];
    private float m_currentAlpha = 1;

    public void SetAlpha(float alpha)
    {
        m_currentAlpha = alpha;
        foreach (var (renderer, castsShadows) in m_renderers)
        {
            renderer.ReadValues(m_materialPropertyBlock);
            m_materialPropertyBlock.SetFloat("_Alpha", alpha);
            renderer.WriteValues(m_materialPropertyBlock);
            renderer.CastsShadows = castsShadows && alpha > LeastAlphaForShadows;
        }
    }

    public void Show(float duration) => ToAlpha(1, duration);

    public void Hide(float duration) => ToAlpha(0, duration);

    public void ToAlpha(float alpha, float duration)
    {
        StopAllRoutines();
        StartRoutine(Fade(m_currentAlpha, alpha, duration));
    }

    /// <summary>Collected now: later, pooled effects hang under the model that are none of its own.</summary>
    protected override void OnCreated() =>
        m_renderers = Array.ConvertAll(GetComponentsInChildren<Renderer>(true), renderer => (renderer, renderer.CastsShadows));

    private IEnumerator Fade(float from, float to, float duration)
    {
        for (var elapsed = 0f; elapsed < duration; elapsed += Clock.Delta)
        {
            SetAlpha(MathEx.Lerp(from, to, elapsed / duration));
            yield return null;
        }
        SetAlpha(to);
    }
}
