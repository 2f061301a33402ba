/*
 * A plain class without members; its name notwithstanding, it isn't abstract.
 */
namespace Pending;

public class AbstractEntityHunterList { }
