/*
 * Names events by position: 0, 1 and 2, so order matters.
 */
namespace Pending;

public enum EventID { TARNELGetName, GameCenterLogin, ClickRedPoint }
