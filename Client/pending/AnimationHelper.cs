/*
 * An empty class that MainPending extends with the static IsFogVisible.
 */
namespace Pending;

public class AnimationHelper { }
