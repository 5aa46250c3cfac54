using Pelvane.Gloamvale;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>
/// Plays one run, from its first floor to its end. Acts, skills and people on the floor call it for everything that
/// concerns more than themselves; each file holds one subject.
/// </summary>
public sealed partial class MainSystem : CommonView, IAudioConsumer;
