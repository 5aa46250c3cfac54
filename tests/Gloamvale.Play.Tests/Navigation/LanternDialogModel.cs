/*
 * Holds the lantern on offer, and builds the sales text from its current price.
 */
namespace Gloamvale.Play.Tests.Navigation;

public sealed class LanternDialogModel(Lantern lantern)
{
    public Lantern Lantern => lantern;

    public string Offer =>
        $"It burns for three nights, whatever the wind says. The keeper wants <color=#F0BE48><b>{lantern.Price} G</b></color> for it.";
}
