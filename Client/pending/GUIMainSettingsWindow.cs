/*
 * An empty component that gets ShowRankInfo as an extension from WindowsPending.
 */
namespace Pending;

public class GUIMainSettingsWindow : SceneComponent { }
