/*
 * Gives the direction of a DramaEffectFade; an unset value is In, since it is 0.
 */
namespace Pelvane.Gloamvale;

public enum FadeMode
{
    In,
    Out,
}
