using PvCommon.UI.Controls;

namespace InGame;

/// <summary>Plays one run, from its first floor to its end.</summary>
public sealed partial class MainSystem : CommonView;
