/*
 * Numbers the effects from 1, so an unset value of 0 matches neither.
 */
namespace Pelvane.Gloamvale;

public enum DramaEffectType
{
    Shake = 1,
    Fade = 2,
}
