namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The picture behind the description of a contest.</summary>
public static class ContestPicture
{
    /// <param name="onShown">Not called when there is none or it can't be had: the next attempt may find it.</param>
    public static IEnumerator Load(SceneComponent owner, UITexture image, List<string>? addresses, Action onShown)
    {
        image.SetActive(false);
        if (addresses is not { Count: > 0 })
            yield break;
        using var loader = new WWWTexture2DLoader(addresses, ResourceCategory.Texture, 1, owner);
        yield return loader.LoadCoroutine();
        if (loader.Result != WWWResourceDownloadingResult.Success)
            yield break;
        image.MainTexture = loader.Texture;
        image.SetActive(true);
        onShown();
    }
}
