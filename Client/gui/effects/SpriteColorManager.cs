/*
 * Tints marker sprites in one of three colours from the template. SpriteColorManager passes a call
 * on to the controllers in its list, and each of them colours the sprite on its own object without
 * remembering the choice.
 */
namespace com.stonecrow.vyr.gui;

/// <summary>Colours the sprite of its object by whose thing it marks.</summary>
public class SpriteColorController : SceneComponent
{
    [FromTemplate] public Color mSelfColor = Color.White, mAllyColor = Color.White, mEnemyColor = Color.White;

    /// <summary>
    /// Looked up on each call, so the object must carry a UISprite when a colour is set.
    /// </summary>
    public UISprite GetSprite() => GetComponent<UISprite>()!;

    public void SetSelfColor() => GetSprite().Color = mSelfColor;

    public void SetAllyColor() => GetSprite().Color = mAllyColor;

    public void SetEnemyColor() => GetSprite().Color = mEnemyColor;
}

/// <summary>Switches several such sprites together.</summary>
public class SpriteColorManager : SceneComponent
{
    [FromTemplate] public SpriteColorController[] mControllers = [];

    public void SetSelfColor() => Array.ForEach(mControllers, static controller => controller.SetSelfColor());

    public void SetAllyColor() => Array.ForEach(mControllers, static controller => controller.SetAllyColor());

    public void SetEnemyColor() => Array.ForEach(mControllers, static controller => controller.SetEnemyColor());
}
