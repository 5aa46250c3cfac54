namespace Pelvane.Gloamvale;

/// <summary>The settings of this device.</summary>
public sealed class OptionModel : ChildModelBase
{
}
