/*
 * Renders the cameras that draw to the window into a reduced texture, and can blur such a texture
 * in place with a two-pass material. The methods that return a texture create one and hand it to
 * the NonAlloc ones, which work on a texture the caller already holds.
 */
namespace com.stonecrow.ember.utils;

/// <summary>Small, blurred pictures of all that the cameras show. Whoever gets a texture destroys it.</summary>
public static class ScreenShotUtils
{
    private const int Reduction = 4;
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f, 1);

    /// <summary>
    /// A window of 1920 by 1080 gives 480 by 270; the lower bound of 1 keeps a tiny or zero-sized
    /// window from asking for an empty texture.
    /// </summary>
    public static RenderTarget CreateScreenTexture() => new(Math.Max(Display.Width / Reduction, 1), Math.Max(Display.Height / Reduction, 1));

    public static void MakeScreenshotNonAlloc(RenderTarget texture)
    {
        Drawing.Clear(texture, Grey);
        // Cameras with a target of their own are passed over, so null is the right value to put
        // back. The array is made first because the loop changes the very targets that the filter
        // reads.
        foreach (var camera in Camera.All.Where(camera => camera.Target == null).ToArray())
        {
            camera.Target = texture;
            camera.Render();
            camera.Target = null;
        }
    }

    public static RenderTarget MakeRenderTextureScreenshot()
    {
        var texture = CreateScreenTexture();
        MakeScreenshotNonAlloc(texture);
        return texture;
    }

    public static void BlurScreenshotNonAlloc(RenderTarget texture, Material material,
        int iterations, float factor, Color tint, float grayscale = 0, float overlay = 1)
    {
        material.SetFloat("_Factor", factor);
        material.SetFloat("_Grayscale", grayscale);
        material.SetFloat("_Overlay", overlay);
        material.SetColor("_Color", tint);
        var between = RenderTarget.Borrow(texture.Width, texture.Height);
        // Each round goes to the borrowed texture and back, so the result ends in the caller's
        // texture whatever the count. With 0 rounds the picture stays as it was, without tint too.
        for (var i = 0; i < iterations; i++)
        {
            Drawing.Copy(texture, between, material, pass: 0);
            Drawing.Copy(between, texture, material, pass: 1);
        }
        between.GiveBack();
    }

    public static RenderTarget MakeRenderTextureScreenshotBlur(Material material, int iterations,
        float factor, Color tint, float grayscale = 0, float overlay = 1)
    {
        var texture = MakeRenderTextureScreenshot();
        BlurScreenshotNonAlloc(texture, material, iterations, factor, tint, grayscale, overlay);
        return texture;
    }
}
