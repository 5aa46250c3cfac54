/*
 * Carries the lantern to its dialog, as the data context.
 */
namespace Quarn.Desktop.Tests.Pages;

internal sealed class LanternDialogModel(Lantern lantern)
{
    public Lantern Lantern { get; } = lantern;
}
