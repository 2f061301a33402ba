/*
 * Takes show, hide and selection calls in any order, without effect.
 */
namespace Pending;

public sealed class GUIMainCooperativePanel : SceneComponent
{
    public void Show() { }
    public void Hide() { }
    public void SelectDescription() { }
    public void SelectRating() { }
}
