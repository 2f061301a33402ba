/*
 * Inherits all its behaviour from SceneComponent and can be created directly.
 */
namespace Pending;

public class AbstractEntityAnimation : SceneComponent { }
